using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>How loud the music is, and everything else.</summary>
public sealed class SoundPanel : Component
{
    private readonly Menu menu;
    private readonly PopUp panel;
    private readonly Slider musicSlider,
        effectsSlider;

    public SoundPanel(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Sound")
        {
            this,
            PopUp(
                    Hue.Purple,
                    Texts.Sound,
                    600,
                    290,
                    Down(
                            20,
                            Setting(Texts.Music, Slider(SetMusicVolume).As(out musicSlider)),
                            Setting(Texts.Effects, Slider(SetEffectsVolume).As(out effectsSlider))
                        )
                        .At(Anchor.Middle, 0, -14)
                )
                .As(out panel),
        };
        panel.Closed.Add(() => Own.SaveChoices());
    }

    private static LocalProfile Own => LocalProfile.Instance;

    public void Show()
    {
        musicSlider.Show(Own.MusicVolume / LocalProfile.LoudestMusic);
        effectsSlider.Show(Own.EffectVolume / LocalProfile.LoudestEffect);
        panel.Show();
    }

    private void SetMusicVolume(float value)
    {
        Own.MusicVolume = value * LocalProfile.LoudestMusic;
        Own.ApplyVolumes();
    }

    private void SetEffectsVolume(float value)
    {
        Own.EffectVolume = value * LocalProfile.LoudestEffect;
        Own.ApplyVolumes();
        menu.Play(CommonSounds.Beep);
    }
}
