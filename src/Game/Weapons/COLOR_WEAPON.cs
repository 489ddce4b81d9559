namespace Brivo.Weapons;

/// <summary>Gives a part of a weapon or of an effect the colour of its team.</summary>
public abstract class COLOR_WEAPON : Component
{
    public abstract void InitColor(int team);
}
