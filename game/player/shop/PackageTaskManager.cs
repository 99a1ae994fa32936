/// <summary>Brings the offers that wait for something to happen.</summary>
public class PackageTaskManager : BaseTaskManager
{
    readonly TaskConditionValidator _conditionValidators = new();

    public override void Report(TaskData taskData, CountingType countingType)
    {
        // Static counting, or a table without triggered offers, ends it here. Otherwise each offer
        // whose task type matches and whose conditions hold goes on to be stocked, so one report
        // can bring several.
        if (countingType == CountingType.Static || Table.ShopOffer.GetDatas(ShopStockType.OnTrigger) is not { } offers) return;
        foreach (var offer in offers)
            if (offer.taskType == taskData.TaskType && _conditionValidators.ValidateConditions(offer, taskData)) Logic.Shop.StockProcessOnTrigger(offer);
    }

    public override void Accept(ITaskUserData userTaskData, TaskData taskData) { }

    public override bool ValidateTask(ITaskUserData userTaskData, TaskData taskData) => false;
}
