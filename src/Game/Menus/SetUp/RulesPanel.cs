using System.Globalization;
using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The rules of the matches that are set up here. Each says what it does, and holds from the next match on.</summary>
public sealed class RulesPanel : Component
{
    /// <summary>A slider of whole steps keeps the factor free of crumbs.</summary>
    private const int DamageSteps = 10;

    private readonly Menu menu;
    private readonly PopUp panel;

    /// <summary>Each lets a control show the rule as it stands.</summary>
    private readonly List<Action> shown = [];

    public RulesPanel(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Rules")
        {
            this,
            PopUp(
                    Hue.Purple,
                    RuleTexts.Rules,
                    1180,
                    560,
                    Down(
                            10,
                            Rule(
                                RuleTexts.HealthBars,
                                RuleTexts.AboutHealthBars,
                                static () => Own.BlowsHurt,
                                static on => Own.BlowsHurt = on
                            ),
                            Rule(
                                RuleTexts.FallsKill,
                                RuleTexts.AboutFalls,
                                static () => !Own.FallsOnlyHurt,
                                static on => Own.FallsOnlyHurt = !on
                            ),
                            Rule(RuleTexts.Gravity, RuleTexts.AboutGravity, static () => Own.HasGravity, static on => Own.HasGravity = on),
                            Rule(
                                RuleTexts.EnergyShield,
                                RuleTexts.AboutShield,
                                static () => Own.HasEnergyShield,
                                static on => Own.HasEnergyShield = on
                            ),
                            Rule(
                                RuleTexts.ShotsMeetWalls,
                                RuleTexts.AboutShots,
                                static () => Own.ShotsMeetWalls,
                                static on => Own.ShotsMeetWalls = on
                            ),
                            Rule(
                                RuleTexts.SameWeapon,
                                RuleTexts.AboutSameWeapon,
                                static () => Own.SameWeapon,
                                static on => Own.SameWeapon = on
                            )
                        )
                        .At(Anchor.Left, 44, -12),
                    Down(
                            10,
                            Rule(
                                RuleTexts.Damage,
                                RuleTexts.AboutDamage,
                                new Slider
                                {
                                    Min = DamageSteps,
                                    Max = 2 * DamageSteps,
                                    Whole = true,
                                },
                                static () => DamageSteps * Own.DamageFactor,
                                static value => Own.DamageFactor = value / DamageSteps,
                                static () => $"× {Own.DamageFactor:0.0}"
                            ),
                            Rule(
                                RuleTexts.JumpTime,
                                RuleTexts.AboutJumpTime,
                                new Slider { Min = 30, Max = 55 },
                                static () => Own.JumpTime,
                                static value => Own.JumpTime = value,
                                static () => $"{Own.JumpTime * World.Current.Time.Step:0.00} s"
                            ),
                            Rule(
                                RuleTexts.JumpForce,
                                RuleTexts.AboutJumpForce,
                                new Slider { Min = 50, Max = 300 },
                                static () => Own.JumpForce,
                                static value => Own.JumpForce = value,
                                static () => $"{Own.JumpForce / 1.75f:0} %"
                            ),
                            SmallButton(Hue.Amber, RuleTexts.AsUsual, RestoreDefaults).Sized(320, 68)
                        )
                        .At(Anchor.Right, -44, -12)
                )
                .As(out panel),
        };
        panel.Closed.Add(() =>
        {
            Own.SaveChoices();
            menu.SetUp.ShowFooters();
        });
    }

    private static LocalProfile Own => LocalProfile.Instance;

    public void Show()
    {
        Refresh();
        panel.Show();
    }

    /// <summary>Sets every rule back.</summary>
    public void RestoreDefaults()
    {
        (Own.Rules, Own.SameWeapon) = (new(), false);
        Refresh();
        menu.Play(MenuSounds.Open);
    }

    private void Refresh() => shown.ForEach(static show => show());

    private SceneObject Rule(string name, string about, Func<bool> value, Action<bool> set)
    {
        var control = Switch(set).As(out Toggle toggle);
        shown.Add(() => toggle.On = value());
        return new(name)
        {
            new Place { Size = new(540, 66) },
            Text(name, Words(23)).At(Anchor.TopLeft, 0, -4),
            Text(about, Plain(18)).At(Anchor.BottomLeft, 0, 6),
            control.At(Anchor.Right),
        };
    }

    private SceneObject Rule(string name, string about, Slider slider, Func<float> value, Action<float> set, Func<FormattableString> text)
    {
        var number = new Label("", Words(23) with { Align = Align.Right, Colour = Hue.Amber.Light });
        slider.Changed.Add(changed =>
        {
            set(changed);
            Tell();
        });
        shown.Add(() =>
        {
            slider.Show(value());
            Tell();
        });
        return new(name)
        {
            new Place { Size = new(500, 114) },
            Text(name, Words(23)).At(Anchor.TopLeft, 0, -4),
            new SceneObject("Value") { Place.Fixed(Anchor.TopRight, 0, -4, 120, 28), number },
            Text(about, Plain(18)).At(Anchor.TopLeft, 0, -34),
            new SceneObject("Slider") { Place.Fixed(Anchor.Bottom, 0, 4, 500, 46), slider, new SliderFace(Hue.Blue) },
        };

        void Tell() => number.Text = text().ToString(CultureInfo.InvariantCulture);
    }
}
