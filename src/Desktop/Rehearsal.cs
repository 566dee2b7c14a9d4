using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>
/// Compiles the game's code while the player reads the first screen. Otherwise the first step, the first punch and the first
/// car would each stop the picture for a moment.
/// </summary>
static class Rehearsal
{
    const BindingFlags All =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <param name="parts">Any class of each assembly.</param>
    public static void Begin(params Type[] parts) => new Thread(() =>
    {
        PhysicsRehearsal.Play();
        foreach (var type in parts.SelectMany(part => part.Assembly.GetTypes()))
            foreach (var method in type.GetMethods(All).Cast<MethodBase>().Concat(type.GetConstructors(All)))
                if (method.GetMethodBody() is not null && !method.ContainsGenericParameters && !type.ContainsGenericParameters)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
    })
    { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
}
