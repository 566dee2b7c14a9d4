/*
 * Finds the concrete views by reflection and lists or plays them as the arguments say. A new view
 * needs only a parameterless constructor to be found. The exit code of a single view is 0 when it
 * passes and 1 when it fails or its name is unknown.
 */
using Views;

// look                  lists the views
// look NAME [FILE.png]  plays one
// look --all [FOLDER]   plays all, in several windows side by side
var views = typeof(View).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(View)) && !type.IsAbstract)
    .Select(type => (View)Activator.CreateInstance(type)!)
    .OrderBy(view => view.Name).ToArray();
var home = Environment.GetEnvironmentVariable("LOOK_FROM") ?? Environment.CurrentDirectory;

if (args.Length == 0)
{
    Console.WriteLine("Views: " + string.Join(", ", views.Select(view => view.Name)));
    return 0;
}

// A relative path is joined to home, while an absolute one stays as it is.
var target = args.Length > 1 ? Path.Combine(home, args[1]) : null;
if (args[0] == "--all")
    return Repertoire.Play(views, target ?? "out/views");
// Names come line by line from standard input and share one theatre until the input ends; here the
// second argument is required.
if (args[0] == Repertoire.OnDemand)
{
    using var stage = new Theatre();
    while (Console.ReadLine() is { } next)
        stage.Play(views.First(view => view.Name == next), new(next, target!, null));
    return 0;
}

// The argument is lowered first, so capitals in it do not matter.
if (Array.Find(views, view => view.Name == args[0].ToLowerInvariant()) is not { } wanted)
{
    Console.Error.WriteLine($"There is no view '{args[0]}'. Views: {string.Join(", ", views.Select(view => view.Name))}");
    return 1;
}
using var theatre = new Theatre();
var isGood = theatre.Play(wanted, new(wanted.Name, "out/views", target));
Console.WriteLine(isGood ? "1 passed, 0 failed" : "0 passed, 1 failed");
return isGood ? 0 : 1;
