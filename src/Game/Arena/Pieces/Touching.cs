namespace Brivo.Arena;

internal static class Touching
{
    /// <summary>The touching piece, or the body that it belongs to, bears one of the tags.</summary>
    public static bool Touches(this in Contact contact, string tag, string? orTag = null) =>
        Bears(contact.Other.Object, tag, orTag) || Bears(contact.OtherObject, tag, orTag);

    private static bool Bears(SceneObject thing, string tag, string? orTag) => thing.Tag == tag || thing.Tag == orTag;
}
