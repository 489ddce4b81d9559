using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;
using static Brivo.Menus.SettingControls;

namespace Brivo.Menus;

/// <summary>How loud the music is, and everything else.</summary>
public sealed class SoundPanel : Component
{
    private readonly PopUp panel;
    private readonly Slider music,
        effects;

    public SoundPanel(Menu menu)
    {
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
                            Volume(Texts.Music, Own.HasMusic, Own.MusicVolume).As(out music),
                            Volume(Texts.Effects, Own.HasEffects, Own.EffectVolume).As(out effects)
                        )
                        .At(Anchor.Middle, 0, -14)
                )
                .As(out panel),
        };
        effects.Changed.Add(_ => menu.Play(CommonSounds.Beep));
    }

    private static LocalProfile Own => LocalProfile.Instance;

    public void Show() => panel.Show();

    protected override void OnFrame() => (music.Open, effects.Open) = (Own.HasMusic.Value, Own.HasEffects.Value);

    private static SceneObject Volume(string name, Setting<bool> isOn, Setting<float> volume) =>
        new(name)
        {
            new Place(620, 60),
            Name(name, 24, () => isOn.Value ? volume.Value : -1).At(Anchor.Left),
            Across(16, Switch(isOn), Slider(volume).Sized(230, 46), Percent(volume)).At(Anchor.Right),
        };
}
