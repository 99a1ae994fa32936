/*
 * Runs the one tool command that the arguments name and returns its result as the exit code. The
 * switch compares the number of arguments, the fixed words among them and their places, and passes
 * the rest on to the class that does the work. Arguments that fit no pattern bring up the usage
 * text and exit code 2.
 */
using Tools;
using Tools.Battles;
using Tools.Tables;

Engine.PlainCulture.Use();
// A pattern without .. needs the exact count, so "find KEY" without SHEETS ends in Usage. With ..
// the rest may be empty: "new 12 like Wolf sheets" gives no names, and two more words give two.
// Several commands take their arguments in another order than they are typed, find for one, so
// compare both sides when changing an arm.
return args switch
{
    ["bake", var source, var target] => Baker.BakeContent(source, target),
    ["bake-tables", var sheets, var target] => Baker.BakeTables(sheets, target),
    ["check-sheets", var sheets, var baked] => SheetCommands.Check(sheets, baked),
    ["find", var key, var sheets] => SheetCommands.Find(sheets, key),
    ["follow", var name, var sheets] => SheetCommands.Follow(sheets, name),
    ["new-field", var code, "like", var field, var name, var sheets] => FieldCommands.NewField(sheets, code, field, name),
    ["new-person", var number, "like", var person, var name, var sheets] => FieldCommands.NewPerson(sheets, number, person, name),
    ["new", var number, "like", var name, var sheets, .. var names] => CreatureCommands.New(sheets, number, name, names),
    ["name", var creature, var sheets, .. var names] => CreatureCommands.Name(sheets, creature, names),
    ["stats", var creature, var sheets] => CreatureCommands.Stats(sheets, creature),
    ["order", var sheets] => FieldCommands.Order(sheets),
    ["merge", var tab, var before, var ours, var theirs, var target] => RowMerge.Write(tab, before, ours, theirs, target),
    ["diff", var before, var after] => SheetCommands.Diff(before, after),
    ["export", var sheets, var target] => SheetCommands.Export(sheets, target),
    ["fights", var sheets, var baked, .. var words] => FightCommands.Run(sheets, baked, words),
    _ => Usage(),
};

static int Usage()
{
    // Written by hand beside the switch: a new command needs an arm there and a line here.
    Console.Error.WriteLine("""
        vantor-tools bake SOURCE TARGET          turn the content folder into what the programs load
        vantor-tools bake-tables SHEETS TARGET   the same for the tables alone
        vantor-tools check-sheets SHEETS BAKED   say what is wrong in the tables
        vantor-tools find KEY SHEETS             show a row
        vantor-tools follow NAME SHEETS          show a creature with its skills, their actions, effects and buffs
        vantor-tools new NUMBER like NAME SHEETS [NAME/이름 ...]   fill in a creature's reserved rows as another one has them
        vantor-tools name CREATURE SHEETS NAME/이름 ...   name its forms
        vantor-tools stats CREATURE SHEETS       set what follows from its other cells
        vantor-tools new-field CODE like CODE NAME SHEETS      fill in a field's reserved rows and maps
        vantor-tools new-person NUMBER like PERSON NAME/이름 SHEETS
        vantor-tools order SHEETS                number fields and the collection book in the order of their rows
        vantor-tools merge TAB BEFORE OURS THEIRS TARGET       join what two people did to a table
        vantor-tools diff BEFORE AFTER           show what differs between two folders of sheets or two exports
        vantor-tools export SHEETS TARGET        write the sheets as JSON, with their fingerprints
        vantor-tools fights SHEETS BAKED ...     let creatures fight each other; "./fights" says more
        """);
    return 2;
}
