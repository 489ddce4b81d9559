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
    private readonly Toggle musicSwitch,
        effectsSwitch;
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
                    720,
                    290,
                    Down(
                            20,
                            Volume(Texts.Music, Switch(SwitchMusic).As(out musicSwitch), Slider(SetMusicVolume).As(out musicSlider)),
                            Volume(
                                Texts.Effects,
                                Switch(SwitchEffects).As(out effectsSwitch),
                                Slider(SetEffectsVolume).As(out effectsSlider)
                            )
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
        (musicSwitch.On, effectsSwitch.On) = (musicSlider.Enabled, effectsSlider.Enabled) = (Own.HasMusic, Own.HasEffects);
        panel.Show();
    }

    private static SceneObject Volume(string name, SceneObject onOff, SceneObject loudness) =>
        Setting(name, Across(20, onOff, loudness)).Sized(620, 60);

    private void SwitchMusic(bool on)
    {
        Own.HasMusic = musicSlider.Enabled = on;
        Own.ApplyVolumes();
    }

    private void SwitchEffects(bool on)
    {
        Own.HasEffects = effectsSlider.Enabled = on;
        Own.ApplyVolumes();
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
