namespace App.Clothing;

/// <summary>Places on a hero that is put together; one item at each.</summary>
public enum CustomizationItemTypes
{
    None = 0,
    Head = 1,
    Body = 2,
    Elbow = 3,
    Foot = 4,
    Arms = 5,
    Hips = 6,
    Knees = 7,
    Glass = 8,
    Hat = 9,
    Haircut = 10,
    Torso = 11,
    Mask = 12,
    Tatoo = 13,
    TatooHead = 14,
    TattoTorsoBack = 15,
    TatooTorsoFront = 16,
    TattoFace = 17,
    TattoArm = 18,
    TorsoDress = 19,

    /// <summary>Nothing is one: hair is a <see cref="Haircut"/>.</summary>
    HairCut = 20,

    Beard = 21,
    Shorts = 30,
    KShorts = 31,
    Trousers = 32,
    Shin = 40,
    Max = 100,
}
