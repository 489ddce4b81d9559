using Brivo.Menus;
using Brivo.Net;
using Brivo.Profile;

namespace Brivo.Tests.Game.Menus;

/// <summary>Somebody in front of the open menu, or another scene, who presses what can be read there.</summary>
internal class MenuUser : IDisposable
{
    private readonly World.Visit visit;

    public MenuUser(string? folder = null, Action<LocalProfile>? before = null, int scene = MenuScene.Number)
    {
        World = BrivoGame.Create(folder: folder);
        visit = World.Enter();
        before?.Invoke(Game);
        World.Scenes.Load(scene);
        World.Play(0.6f);
    }

    public World World { get; }

    public LocalProfile Game => LocalProfile.Instance;

    public Menu Menu => Menu.Instance!;

    /// <summary>What can be pressed now, as names.</summary>
    public IEnumerable<string> Buttons => Reachable.Select(control => control.Object.Name);

    /// <summary>Nothing behind a panel counts.</summary>
    public IEnumerable<Control> Reachable =>
        World
            .Roots()
            .SelectMany(root => root.GetAllBelow<Control>())
            .Where(control =>
                control.Usable && !control.Skipped && World.Pages.Find(Place.On(control.Object).Centre)?.GetAbove<Control>() == control
            );

    /// <summary>Everything that can be read now.</summary>
    public IEnumerable<string> Words => World.Roots().SelectMany(root => root.GetAllBelow<Label>()).Select(label => label.Text);

    /// <summary>The smallest letters that can be seen now, in pixels, with what they say.</summary>
    public (float Size, string Text) SmallestLetters =>
        World
            .Roots()
            .SelectMany(root => root.GetAllBelow<Label>())
            .Where(label => label.Text != "" && !Place.On(label.Object).Gone)
            .Select(label =>
            {
                var (on, width) = (Place.On(label.Object), label.Wraps ? 0 : label.Lettering.Measure(label.Text).X);
                var shrink = width > on.Size.X && on.Size.X > 0 ? on.Size.X / width : 1;
                return (label.Lettering.Size * shrink * on.Up.Length() * World.Pages.Scale, label.Text);
            })
            .Min();

    /// <summary>Where a button is, in pixels from the lower left corner.</summary>
    /// <param name="which">Of those that have the name, in the order of the page.</param>
    public Vector2 Find(string name, int which = 0) =>
        Place.On(Reachable.Where(control => control.Object.Name == name).ElementAt(which).Object).Centre * World.Pages.Scale;

    /// <summary>Presses a button, and waits until what it does is done.</summary>
    public void Click(string name, int which = 0)
    {
        World.Input.PutDown(1, Find(name, which));
        World.Play(0.04f);
        World.Input.Lift(1);
        World.Play(1.2f);
        // Two players are asked first where they play.
        if (name == Texts.TwoPlayers)
            Click(NetTexts.OnThisDevice);
    }

    /// <summary>Takes an option of a list.</summary>
    public void Choose(int list, int option)
    {
        Reachable.OfType<Dropdown>().ElementAt(list).Value = option;
        World.Play(0.1f);
    }

    public void Press(Key key)
    {
        World.Input.Set(key, true);
        World.Play(0.04f);
        World.Input.Set(key, false);
        World.Play(key is Key.Enter or Key.Escape ? 1.2f : 0.04f);
    }

    public void Dispose()
    {
        visit.Dispose();
        World.Dispose();
    }
}
