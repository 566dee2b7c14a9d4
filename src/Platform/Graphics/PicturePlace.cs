namespace Platform.Graphics;

/// <summary>Where something lies in the <see cref="PictureMemory"/>.</summary>
/// <param name="At">In bytes.</param>
internal readonly record struct PicturePlace(uint Buffer, int At);
