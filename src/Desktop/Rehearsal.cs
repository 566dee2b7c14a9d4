using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using App.Save;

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
        var types = parts.SelectMany(part => part.Assembly.GetTypes()).ToArray();
        foreach (var type in types)
            if (type.BaseType is { IsConstructedGenericType: true } saved
                && saved.GetGenericTypeDefinition() == typeof(RecordSaveEntity<,>))
                RecordJson.Rehearse(saved.GenericTypeArguments[1]);
        foreach (var type in types)
            foreach (var method in type.GetMethods(All).Cast<MethodBase>().Concat(type.GetConstructors(All)))
                if (method.GetMethodBody() is not null && !method.ContainsGenericParameters && !type.ContainsGenericParameters)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
        foreach (var type in types)
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.ContainsGenericParameters
                && type.GetConstructor(Type.EmptyTypes) is not null)
                Copying.Prepare(type);
        PrepareCollections(types);
    })
    { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    /// <summary>Lists and dictionaries are compiled anew for every kind of number or record that they hold.</summary>
    static void PrepareCollections(Type[] users)
    {
        var collections = users.SelectMany(static type => type.GetFields(All)).Select(static field => field.FieldType).Distinct()
            .Where(static type => type.IsConstructedGenericType && !type.ContainsGenericParameters && !type.IsAbstract
                && typeof(IEnumerable).IsAssignableFrom(type) && type.GenericTypeArguments.Any(static held => held.IsValueType));
        foreach (var type in collections)
        {
            var held = Array.ConvertAll(type.GenericTypeArguments, static argument => argument.TypeHandle);
            foreach (var method in type.GetMethods(All).Cast<MethodBase>().Concat(type.GetConstructors(All)))
                if (method.GetMethodBody() is not null && !method.ContainsGenericParameters)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle, held);
        }
    }
}
