using Tools;

return args switch
{
    ["bake", var source, var target] => Baker.BakeContent(source, target),
    ["bake-tables", var sheets, var target] => Baker.BakeTables(sheets, target),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        vantor-tools bake SOURCE TARGET          turn the content folder into what the programs load
        vantor-tools bake-tables SHEETS TARGET   the same for the tables alone
        """);
    return 2;
}
