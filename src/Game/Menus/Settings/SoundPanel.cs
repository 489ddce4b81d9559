using Brivo.Duel;
using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>How loud the music is, and everything else.</summary>
public sealed class SoundPanel(MenuManager menu) : Component
{
    private PopUp ParamMusic = null!;
    private Slider musicBar = null!, seBar = null!;

    private static GameManager Game => GameManager.instance;

    public SceneObject Build() => new("Sound")
    {
        this,
        PopUp(Hue.Purple, Texts.Sound, 600, 290,
            Down(20,
                Setting(Texts.Music, Slider(SetMusicVolume).As(out musicBar)),
                Setting(Texts.Effects, Slider(SetEffectsVolume).As(out seBar))).At(Anchor.Middle, 0, -14)).As(out ParamMusic),
    };

    public void audioSettings()
    {
        musicBar.Show(5 * Game.VolumeMusic);
        seBar.Show(4 * Game.VolumeSoundEffect);
        ParamMusic.Show();
    }

    protected override void OnCreate() => ParamMusic.Closed.Add(Game.SaveParam);

    private void SetMusicVolume(float value)
    {
        Game.VolumeMusic = value / 5;
        Game.ApplyVolumes();
    }

    private void SetEffectsVolume(float value)
    {
        Game.VolumeSoundEffect = value / 4;
        Game.ApplyVolumes();
        menu.Play(CommonSounds.Beep);
    }
}
