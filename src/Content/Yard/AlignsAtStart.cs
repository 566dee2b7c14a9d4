using KS;

namespace Content.Yard;

/// <summary>Designers align things once and for all; here it is seen to work.</summary>
sealed class AlignsAtStart : Component
{
    protected override void OnFirstFrame() => Find<AlignWithSurfaceMultiple>()!.Align();
}
