using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>How loud the music is, and everything else.</summary>
public sealed class SoundPanel : Component
{
    private readonly MenuManager menu;
    private readonly PopUp ParamMusic;
    private readonly Slider musicBar, seBar;

    public SoundPanel(MenuManager menu)
    {
        this.menu = menu;
        _ = new SceneObject("Sound")
        {
            this,
            PopUp(Hue.Purple, Texts.Sound, 600, 290,
                Down(20,
                    Setting(Texts.Music, Slider(SetMusicVolume).As(out musicBar)),
                    Setting(Texts.Effects, Slider(SetEffectsVolume).As(out seBar))).At(Anchor.Middle, 0, -14)).As(out ParamMusic),
        };
        ParamMusic.Closed.Add(() => Game.SaveParam());
    }

    private static GameManager Game => GameManager.instance;

    public void audioSettings()
    {
        musicBar.Show(Game.VolumeMusic / GameManager.LoudestMusic);
        seBar.Show(Game.VolumeSoundEffect / GameManager.LoudestEffect);
        ParamMusic.Show();
    }

    private void SetMusicVolume(float value)
    {
        Game.VolumeMusic = value * GameManager.LoudestMusic;
        Game.ApplyVolumes();
    }

    private void SetEffectsVolume(float value)
    {
        Game.VolumeSoundEffect = value * GameManager.LoudestEffect;
        Game.ApplyVolumes();
        menu.Play(CommonSounds.Beep);
    }
}
