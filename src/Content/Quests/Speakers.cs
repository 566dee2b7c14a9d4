using static Content.Things.Placing;

namespace Content.Quests;

/// <summary>Texts with the names of those who have something to say.</summary>
static class Speakers
{
    public const int Sergeant = 320009, Nora = 320010, Gus = 320011, Foreman = 320012, Tailor = 320013, Bookkeeper = 320014, Crane = 320015,
        Professor = 320016, Robin = 320017, Postman = 320018, Rosa = 320019, Reader = 320950, Printer = 320951, Gunsmith = 320952,
        Doorman = 320953;

    /// <summary>From a name to that of the same person on the telephone.</summary>
    public const int OnThePhone = 1000;

    public static SceneObject Speaking(this SceneObject person, int name) => person.With(new Speaker { nameID = name });
}
