using System.Collections;
using System.Reflection;

namespace Brivo.Tools;

/// <summary>Finds every clip that a program holds in a static field, also inside lists and sets of sounds.</summary>
public static class Catalogue
{
    public static List<Clip> Of(Assembly program)
    {
        var found = new HashSet<Clip>();
        foreach (var type in program.GetTypes().Where(type => !type.ContainsGenericParameters))
        foreach (
            var field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        )
            if (!field.IsLiteral && MayHoldClips(field.FieldType, program))
                Collect(field.GetValue(null), found, program, depth: 3);
        return [.. found.OrderBy(clip => clip.Name, StringComparer.Ordinal)];
    }

    private static bool MayHoldClips(Type type, Assembly program) =>
        type == typeof(Clip) || type.Assembly == program || typeof(IEnumerable).IsAssignableFrom(type) && type != typeof(string);

    private static void Collect(object? value, HashSet<Clip> found, Assembly program, int depth)
    {
        if (value is Clip clip)
            found.Add(clip);
        else if (value == null || depth == 0)
            return;
        else if (value is IEnumerable many and not string)
            foreach (var one in many)
                Collect(one, found, program, depth - 1);
        else if (value.GetType().Assembly == program && !value.GetType().IsEnum)
            foreach (var field in value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                if (MayHoldClips(field.FieldType, program))
                    Collect(field.GetValue(value), found, program, depth - 1);
    }
}
