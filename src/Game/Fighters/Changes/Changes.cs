namespace Brivo.Fighters;

/// <summary>What one cause changes for a while. All of it ends together, and whatever others have changed meanwhile stays.</summary>
public sealed class Changes
{
    private readonly List<(object Thing, object What, Undo PutBack)> made = [];

    /// <summary>Puts back what was changed. It is told all that it needs, so that setting a value anew at every step leaves no garbage.</summary>
    private delegate void Undo(object thing, object what, Changes cause);

    /// <summary>Shows another value until the change ends; set again, the new one.</summary>
    public void Set<TThing, TValue>(Trait<TThing, TValue> trait, TThing thing, TValue value)
        where TThing : class
    {
        trait.Change(thing, this, value);
        Note(thing, trait, static (thing, what, cause) => ((Trait<TThing, TValue>)what).PutBack((TThing)thing, cause));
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
        change.PutBack(change.Thing, change.What, this);
    }

    /// <summary>Holds a body's place or turn.</summary>
    public void Hold(Body body, Holds what)
    {
        body.Hold(this, what);
        Note(body, this, static (held, _, cause) => ((Body)held).LetGo(cause));
    }

    /// <summary>Takes controls of a fighter. He gets them back unless he is stunned, frozen or dead by then.</summary>
    public void Rest(Fighter fighter, params ReadOnlySpan<Component> controls)
    {
        fighter.Controls.Take(this, controls);
        Note(fighter, this, static (rested, _, cause) => ((Fighter)rested).Controls.GiveBack(cause));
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
            change.PutBack(change.Thing, change.What, this);
        }
    }

    private void Note(object thing, object what, Undo putBack)
    {
        foreach (var one in made)
            if (one.Thing == thing && one.What == what)
                return;
        made.Add((thing, what, putBack));
    }
}
