using static Brivo.Texts;

namespace Brivo.Fighters;

/// <summary>How fighters are steered, as players read it.</summary>
internal static class StickTexts
{
    /// <param name="buttons">Somebody steers with a stick and buttons.</param>
    /// <param name="shield">There is one to raise.</param>
    public static string HowToFight(bool buttons, bool shield)
    {
        var names = Array.ConvertAll(PlayerKeys.ForButtons(), static key => PlayerKeys.NameOf(World.Current.Input, key));
        return (buttons, shield) switch
        {
            (false, true) => In(
                "Push to run and swing. Let go to strike.\nHold up to jump, down for the shield.",
                "Đẩy cần để chạy và vung vũ khí. Thả ra để tung chiêu.\nGiữ lên để nhảy, giữ xuống để che khiên."
            ),
            (false, false) => In(
                "Push to run and swing. Let go to strike.\nHold up to jump, down to dive.",
                "Đẩy cần để chạy và vung vũ khí. Thả ra để tung chiêu.\nGiữ lên để nhảy, giữ xuống để lao xuống."
            ),
            (true, true) => In(
                $"Push to run and swing.\n{names[0]} strikes, {names[1]} jumps, {names[2]} raises the shield.",
                $"Đẩy cần để chạy và vung vũ khí.\n{names[0]} tung chiêu, {names[1]} nhảy, {names[2]} che khiên."
            ),
            _ => In(
                $"Push to run and swing, down to dive.\n{names[0]} strikes, {names[1]} jumps.",
                $"Đẩy cần để chạy và vung vũ khí.\n{names[0]} tung chiêu, {names[1]} nhảy, giữ cần xuống để lao xuống."
            ),
        };
    }
}
