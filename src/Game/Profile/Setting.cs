namespace Brivo.Profile;

/// <summary>Something that the player sets once, for all matches. It holds at once, and stores itself.</summary>
/// <param name="key">Under which it is stored, as a number: so it never changes.</param>
/// <param name="usual">Until he sets it.</param>
/// <param name="most">The least is 0.</param>
public sealed class Setting<T>(LocalProfile own, string key, T usual = default, float most = LocalProfile.Most)
    where T : struct, IConvertible
{
    public float Most => most;

    public T Value
    {
        get;
        set
        {
            if (value.Equals(field))
                return;
            field = value;
            own.World.Preferences.Set(key, value.ToSingle(null));
            own.KeepSettings();
        }
    } = Of(Math.Clamp(own.World.Preferences.GetFloat(key, usual.ToSingle(null)), 0, most));

    private static T Of(float stored) => (T)Convert.ChangeType(stored, typeof(T), null);
}
