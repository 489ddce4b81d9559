namespace Brivo.Fighters;

/// <summary>What one cause changes for a while. All of it ends together, and whatever others have changed meanwhile stays.</summary>
public sealed class Changes
{
    private readonly List<(object Thing, object What, Action PutBack)> made = [];

    /// <summary>Shows another value until the change ends; set again, the new one.</summary>
    public void Set<TThing, TValue>(Trait<TThing, TValue> trait, TThing thing, TValue value)
        where TThing : class
    {
        trait.Change(thing, this, value);
        Note(thing, trait, () => trait.PutBack(thing, this));
    }

    /// <summary>Makes something larger or smaller than it is now.</summary>
    public void Scale<TThing>(Trait<TThing, float> trait, TThing thing, float factor)
        where TThing : class => Set(trait, thing, trait.Of(thing) * factor);

    /// <summary>Ends one change before the others.</summary>
    public void PutBack(object thing, object trait)
    {
        var index = made.FindIndex(one => one.Thing == thing && one.What == trait);
        if (index < 0)
            return;
        var change = made[index];
        made.RemoveAt(index);
        change.PutBack();
    }

    /// <summary>Holds a body's place or turn.</summary>
    public void Hold(Body body, Holds what)
    {
        body.Hold(this, what);
        Note(body, this, () => body.Release(this));
    }

    /// <summary>Takes controls of a fighter. He gets them back unless he is stunned, frozen or dead by then.</summary>
    public void Rest(Fighter fighter, params ReadOnlySpan<Component> controls)
    {
        fighter.Controls.Take(this, controls);
        Note(fighter, this, () => fighter.Controls.GiveBack(this));
    }

    /// <summary>Nothing but his weight pulls a fighter down, neither his fall nor a dive.</summary>
    public void Float(Fighter fighter)
    {
        Set(Trait.Falls, fighter, false);
        Set(Trait.Dives, fighter, false);
    }

    /// <summary>Ends them all, the last one first.</summary>
    public void End()
    {
        while (made.Count > 0)
        {
            var change = made[^1];
            made.RemoveAt(made.Count - 1);
            change.PutBack();
        }
    }

    private void Note(object thing, object what, Action putBack)
    {
        foreach (var one in made)
            if (one.Thing == thing && one.What == what)
                return;
        made.Add((thing, what, putBack));
    }
}
