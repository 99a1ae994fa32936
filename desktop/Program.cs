using System.Diagnostics;
using Gallery;

Options options;
try
{
    options = Options.Parse(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine($"{error.Message}\n\n{Options.Usage}");
    return 2;
}
if (options.Help)
{
    Console.WriteLine(Options.Usage);
    return 0;
}

using var window = new Window(options.Size.Width, options.Size.Height);
var painter = new Painter();
var picture = new DrawList();
var pace = new FramePace(window);
try
{
    Loop.Start();
    GalleryShow.Start(options.Page);
}
catch (ArgumentException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

while (!Loop.IsQuitting)
{
    var step = options.Frames is null ? pace.WaitForNext() : 1 / 60f;
    if (window.IsClosing || Time.Frame + 1 == options.Frames) Loop.Quit();
    Loop.Step(step);
    Loop.Draw(picture);
    painter.Paint(picture);
    if (Loop.IsQuitting && options.Shot is not null) window.SavePicture(options.Shot);
    window.Show();
    Loop.EndFrame();
}
return 0;
