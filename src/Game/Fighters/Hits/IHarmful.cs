namespace Brivo.Fighters;

/// <summary>Hurts whoever touches its object, so no hook holds on that.</summary>
public interface IHarmful;
