namespace Content.People;

/// <summary>A part of the skin that clothes can hide.</summary>
[Flags]
enum Skin
{
    None = 0,
    Torso = 1,
    UpperArms = 2,
    Forearms = 4,
    Hands = 8,
    Hips = 16,
    Thighs = 32,
    Shins = 64,
    Feet = 128,
    Shoulders = 256,

    /// <summary>Hair lies flat under hats.</summary>
    Crown = 512,

    /// <summary>Shirts are tucked in.</summary>
    Hem = 1024,

    /// <summary>Eyes look out of a mask around them.</summary>
    Lids = 2048,

    /// <summary>Nothing of the face is seen but its outline.</summary>
    Features = 4096,

    /// <summary>Nothing hangs down there.</summary>
    Back = 8192,

    /// <summary>Right above the head is a roof.</summary>
    Headroom = 16384,
    Legs = Hips | Thighs | Shins,
    Arms = Shoulders | UpperArms | Forearms,
}

/// <summary>Something that a person consists of or wears: a head, hair, a jacket.</summary>
/// <param name="Hides">What lies below it and is left out.</param>
/// <param name="Cut">Makes it to fit a body.</param>
sealed record Piece(string Name, Skin Hides, Action<SkinBuilder, Physique> Cut);
