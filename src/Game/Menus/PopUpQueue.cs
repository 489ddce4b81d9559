using Brivo.Kit;

namespace Brivo.Menus;

/// <summary>Panels that nobody has asked for. Each opens once no other panel is open.</summary>
public sealed class PopUpQueue : Component
{
    private readonly Queue<PopUp> waiting = new();

    public void Add(PopUp panel) => waiting.Enqueue(panel);

    protected override void OnFrame()
    {
        if (waiting.Count > 0 && World.Find<PopUp>() == null)
            waiting.Dequeue().Show();
    }
}
