using System.Globalization;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using Brivo.Sound;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The rules of the matches that are set up here. Each says what it does, and holds from the next match on.</summary>
public sealed class RulesPanel : Component
{
    /// <summary>A slider of whole steps keeps the factor free of crumbs.</summary>
    private const int DamageSteps = 10;

    private readonly SetUpPage page;
    private readonly PopUp panel;

    /// <summary>Each lets a control show the rule as it stands.</summary>
    private readonly List<Action> shown = [];

    public RulesPanel(SetUpPage page)
    {
        this.page = page;
        _ = new SceneObject("Rules")
        {
            this,
            PopUp(
                    Hue.Purple,
                    RuleTexts.Rules,
                    1180,
                    560,
                    Scroll(
                            560,
                            446,
                            Down(
                                10,
                                Rule(MatchRule.HealthBars, RuleTexts.HealthBars, RuleTexts.AboutHealthBars),
                                Rule(MatchRule.FallsKill, RuleTexts.FallsKill, RuleTexts.AboutFalls),
                                Rule(MatchRule.Gravity, RuleTexts.Gravity, RuleTexts.AboutGravity),
                                Rule(MatchRule.EnergyShield, RuleTexts.EnergyShield, RuleTexts.AboutShield),
                                Rule(MatchRule.Shots, RuleTexts.ShotsMeetWalls, RuleTexts.AboutShots),
                                Rule(MatchRule.SameWeapon, RuleTexts.SameWeapon, RuleTexts.AboutSameWeapon)
                            )
                        )
                        .At(Anchor.Left, 44, -12)
                        .InTall(Anchor.Top, 30, -60),
                    Down(
                            10,
                            Rule(
                                MatchRule.Damage,
                                RuleTexts.Damage,
                                RuleTexts.AboutDamage,
                                new Slider
                                {
                                    Min = DamageSteps,
                                    Max = 2 * DamageSteps,
                                    Whole = true,
                                },
                                static factor => $"× {factor:0.0}",
                                DamageSteps
                            ),
                            Rule(
                                MatchRule.JumpTime,
                                RuleTexts.JumpTime,
                                RuleTexts.AboutJumpTime,
                                new Slider { Min = 30, Max = 55 },
                                static steps => $"{steps * World.Current.Time.Step:0.00} s"
                            ),
                            Rule(
                                MatchRule.JumpForce,
                                RuleTexts.JumpForce,
                                RuleTexts.AboutJumpForce,
                                new Slider { Min = 50, Max = 300 },
                                static force => $"{force / 1.75f:0} %"
                            ),
                            SmallButton(Hue.Amber, RuleTexts.AsUsual, RestoreDefaults).Sized(320, 68)
                        )
                        .At(Anchor.Right, -44, -12)
                        .InTall(Anchor.Bottom, 0, 40)
                )
                .InTall(640, 1030)
                .As(out panel),
        };
        panel.Closed.Add(() => page.Choices.Save());
    }

    private FightRules Rules
    {
        get => page.Choices.Rules;
        set => page.Choices.Rules = value;
    }

    public void Show()
    {
        Refresh();
        panel.Show();
    }

    /// <summary>Sets every rule back.</summary>
    private void RestoreDefaults()
    {
        Rules = page.Choices.UsualRules;
        Refresh();
        page.Menu.Play(MenuSounds.Open);
    }

    private void Refresh() => shown.ForEach(static show => show());

    private SceneObject Rule(RuleSwitch rule, string name, string about)
    {
        var control = Switch(on => Rules = rule.Put(Rules, on)).As(out Toggle toggle);
        var row = new SceneObject(name)
        {
            new Place(500, 66),
            SettingControls.Name(name, 23, () => rule.IsOn(Rules) ? 1 : 0).At(Anchor.TopLeft, 0, -4),
            Text(about, Plain(18)).At(Anchor.BottomLeft, 0, 6),
            control.At(Anchor.Right),
        };
        shown.Add(() =>
        {
            row.Active = page.OpenRules.Contains(rule);
            toggle.On = rule.IsOn(Rules);
        });
        return row;
    }

    private SceneObject Rule(RuleNumber rule, string name, string about, Slider slider, Func<float, FormattableString> text, int steps = 1)
    {
        var number = new Label("", Words(23) with { Align = Align.Right, Colour = Hue.Amber.Light });
        slider.Changed.Add(changed =>
        {
            Rules = rule.Put(Rules, changed / steps);
            page.Menu.Play(CommonSounds.Beep);
            Tell();
        });
        var row = new SceneObject(name)
        {
            new Place(500, 114),
            SettingControls.Name(name, 23, () => rule.Of(Rules)).At(Anchor.TopLeft, 0, -4),
            new SceneObject("Value") { Place.Fixed(Anchor.TopRight, 0, -4, 120, 28), number },
            Text(about, Plain(18)).At(Anchor.TopLeft, 0, -34),
            new SceneObject("Slider") { Place.Fixed(Anchor.Bottom, 0, 4, 500, 46), slider, new SliderFace(Hue.Blue) },
        };
        shown.Add(() =>
        {
            row.Active = page.OpenRules.Contains(rule);
            slider.Show(steps * rule.Of(Rules));
            Tell();
        });
        return row;

        void Tell() => number.Text = text(rule.Of(Rules)).ToString(CultureInfo.InvariantCulture);
    }
}
