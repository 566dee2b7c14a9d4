/*
 * Keeps a stack of idle copies for each template: Get pops one or instantiates anew, and the
 * callback given to a new copy pushes it back onto that same stack.
 */
namespace App.Util;

/// <summary>Lends out broken things; they come back by themselves.</summary>
public sealed class FragmentableObjectCache : Component
{
    readonly Dictionary<FragmentableObject, Stack<FragmentableObject>> cached = [];

    public FragmentableObject Get(FragmentableObject template)
    {
        if (!cached.TryGetValue(template, out var idle))
            cached[template] = idle = [];
        // Copies destroyed while idle are dropped here until a living one turns up.
        while (idle.TryPop(out var returned))
            if (returned.Exists())
            {
                returned.Object.SetParent(null);
                return returned;
            }

        var copy = template.Instantiate();
        copy.Initialize(item => Return(item, idle));
        // Only new copies are switched off here; a reused one keeps its own active state.
        copy.Object.Active = false;
        return copy;
    }

    void Return(FragmentableObject item, Stack<FragmentableObject> idle)
    {
        item.Object.SetParent(Object);
        idle.Push(item);
    }
}
