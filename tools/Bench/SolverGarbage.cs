using nkast.Aether.Physics2D.Controllers;

namespace Brivo.Bench;

/// <summary>
/// How many bytes the solver leaves behind. It calls this when each part of a physics step begins, so what comes up from the
/// first part's call to the second's is a part's; the other parts are taken to be alike.
/// </summary>
internal sealed class SolverGarbage : Controller
{
    private long began;
    private bool within;

    public long Bytes { get; private set; }

    public override void Update(float dt)
    {
        var now = GC.GetAllocatedBytesForCurrentThread();
        if (within)
            Bytes += Physics.Parts * (now - began);
        (began, within) = (now, !within);
    }
}
