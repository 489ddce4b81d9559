namespace Brivo.Arena;

/// <summary>The levels that come with the game. A builder gets them once, as his own, to look into and to change; what he deletes stays away.</summary>
internal static class GivenLevels
{
    public static void Give(World world, LevelFolder files)
    {
        if (world.Folder == null || world.Preferences.GetInt(StoreKey.LevelsGiven) != 0)
            return;
        files.Refresh();
        var assembly = typeof(GivenLevels).Assembly;
        foreach (
            var file in assembly
                .GetManifestResourceNames()
                .Where(static name => name.EndsWith(LevelFile.Extension, StringComparison.Ordinal))
        )
        {
            var name = Path.GetFileNameWithoutExtension(file);
            if (files.IsTaken(name))
                continue;
            using var text = new StreamReader(assembly.GetManifestResourceStream(file)!);
            files.Save(name, LevelFile.Read(text.ReadToEnd()));
        }
        world.Preferences.Set(StoreKey.LevelsGiven, 1);
        world.Preferences.Flush();
    }
}
