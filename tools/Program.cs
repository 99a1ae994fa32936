using Tools;

return args switch
{
    ["bake", var source, var target] => Baker.Bake(source, target),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        vantor-tools bake SOURCE TARGET    turn the content folder into what the programs load
        """);
    return 2;
}
