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

    private sealed class Follower(Action follow) : Component
    {
        protected override void OnEnable() => follow();

        protected override void OnFrame() => follow();
    }
}
