using Brivo.Kit;

namespace Brivo.Menus;

/// <summary>Panels that nobody has asked for. Each opens once no other of its kind is open.</summary>
public sealed class PopUpQueue : Component
{
    private readonly Queue<PopUp> waiting = new();
    private PopUp? asked;

    public void Add(PopUp panel) => waiting.Enqueue(panel);

    protected override void OnFrame()
    {
        if (asked is not { Object.Active: true } && waiting.TryDequeue(out asked))
            asked.Show();
    }
}
