using Views;

// look                  lists the views
// look NAME [FILE.png]  plays one
// look --all [FOLDER]   plays all, one after the other in one window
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

var playsAll = args[0] == "--all";
var wanted = playsAll ? views : views.Where(view => view.Name == args[0].ToLowerInvariant()).ToArray();
if (wanted.Length == 0)
{
    Console.Error.WriteLine($"There is no view '{args[0]}'. Views: {string.Join(", ", views.Select(view => view.Name))}");
    return 1;
}

var target = args.Length > 1 ? Path.Combine(home, args[1]) : null;
using var theatre = new Theatre();
var failed = 0;
foreach (var view in wanted)
    if (!theatre.Play(view, playsAll ? new(view.Name, target ?? "out/views", null) : new(view.Name, "out/views", target)))
        failed++;
Console.WriteLine($"{wanted.Length - failed} passed, {failed} failed");
return failed == 0 ? 0 : 1;
