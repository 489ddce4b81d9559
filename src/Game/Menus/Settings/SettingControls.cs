using Brivo.Kit;
using Brivo.Profile;

namespace Brivo.Menus;

/// <summary>Controls for a setting. They show it as it stands: keys and other pages change it, too.</summary>
internal static class SettingControls
{
    public static SceneObject Switch(Setting<bool> setting)
    {
        var control = Widgets.Switch(on => setting.Value = on).As(out Toggle toggle);
        control.Add(new Follower(() => toggle.On = setting.Value));
        return control;
    }

    public static SceneObject Slider(Setting<float> setting)
    {
        var control = Widgets.Slider(value => setting.Value = value, setting.Most).As(out Slider slider);
        control.Add(new Follower(() => slider.Show(setting.Value)));
        return control;
    }

    /// <summary>How much of the most it is.</summary>
    public static SceneObject Percent(Setting<float> setting)
    {
        var label = new Label("", Widgets.Words(23) with { Align = Align.Right, Colour = Hue.Amber.Light });
        return new("Percent") { new Place(76, 28), label, new Follower(() => label.Text = $"{100 * setting.Value / setting.Most:0} %") };
    }

    /// <summary>What can be set, and behind its name a dot once it has been changed.</summary>
    /// <param name="value">As it stands.</param>
    public static SceneObject Name(string name, float size, Func<float> value)
    {
        var dot = new Plate(Hue.Amber.Light, 6);
        return Widgets.Across(
            10,
            Widgets.Text(name, Widgets.Words(size)),
            new("Changed") { new Place(12, 12), dot, new ChangeMark(dot, value) }
        );
    }

    /// <summary>Shows the dot as long as something isn't as it was when its panel opened.</summary>
    private sealed class ChangeMark(Plate dot, Func<float> value) : Component
    {
        private float before;

        protected override void OnEnable() => (before, dot.Enabled) = (value(), false);

        protected override void OnFrame() => dot.Enabled = value() != before;
    }

    private sealed class Follower(Action follow) : Component
    {
        protected override void OnEnable() => follow();

        protected override void OnFrame() => follow();
    }
}
