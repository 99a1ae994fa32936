/*
 * Checks that a payment is answered or granted once, and for the goods it was made for, even if
 * the store delivers late or after a restart. ScriptedStore takes the part of the real store:
 * billing registers itself as its listener, and the test then delivers or fails purchases by hand.
 * A delivery goes to the purchase now running if the product fits, otherwise to BegunPurchases,
 * which remembers the shop key for each product and hands it to Grant. Grant and the remembered
 * purchases are static or stored, so they are reset around each test.
 */
using BillingService;

namespace Tests;

public sealed class BillingTests : WorldTests
{
    const string Product = "Iap_Con_Tier_2", Other = "Iap_Con_Tier_3";

    /// <summary>Sells everything, and delivers or fails when the test says so.</summary>
    class ScriptedStore : IStore, IStoreController, IExtensionProvider
    {
        public readonly List<string> Asked = [], Confirmed = [];
        public IReadOnlyList<ProductDefinition> Products;
        public IStoreListener Listener;

        public IAppleExtensions Apple { get; init; }

        public void Initialize(IReadOnlyList<ProductDefinition> products, IStoreListener listener)
        {
            (Products, Listener) = (products, listener);
            // Answers at once and serves as controller and extensions in one, so billing is ready
            // as soon as Initialize returns.
            listener.OnInitialized(this, this);
        }

        public Product WithId(string id) => Products.FirstOrDefault(product => product.Id == id) is { } definition ? new Product(definition, new("7,50 €", 7.5m, "EUR")) : null;
        public void InitiatePurchase(Product product) => Asked.Add(product.Definition.Id);
        public void ConfirmPendingPurchase(Product product) => Confirmed.Add(product.Definition.Id);

        /// <summary>
        /// Returns the answer of billing: Complete means the purchase is settled, Pending that the
        /// store has to keep it until it is confirmed.
        /// </summary>
        public PurchaseProcessingResult Deliver(string id) => Listener.ProcessPurchase(new PurchaseEventArgs(WithId(id)));
    }

    readonly ScriptedStore store = new();
    readonly BillingProduction billing;
    readonly List<BillingResult> heard = [];

    public BillingTests()
    {
        // As after a start, before the save is open.
        BegunPurchases.Grant = null;
        billing = new BillingProduction(store);
        billing.Initialize();
    }

    public override void Dispose()
    {
        BegunPurchases.Grant = null;
        // What was begun is kept in the preferences and would otherwise be granted in the next
        // test.
        Preferences.Delete("Billing.Begun");
        base.Dispose();
    }

    void Buy(string id = Product) => billing.OnPurchase(id, (result, _) => heard.Add(result));

    [Fact]
    public void ItSellsWhatHasAnId()
    {
        Assert.Equal(Table.InAppPurchases.Values.Where(row => row.google != "").Select(row => row.Key), store.Products.Select(product => product.Id));
        Buy("Iap_Unknown");
        // An unknown product is answered at once, without any delivery.
        Assert.Equal([BillingResult.Failed], heard);
    }

    [Fact]
    public void EachPurchaseIsAnsweredOnce()
    {
        Buy();
        Assert.Empty(heard);
        Assert.Equal(PurchaseProcessingResult.Complete, store.Deliver(Product));
        // The first delivery has used up the waiting callback. With none waiting and no Grant set,
        // the purchase stays pending and nobody is told twice.
        Assert.Equal(PurchaseProcessingResult.Pending, store.Deliver(Product));
        Assert.Equal([BillingResult.Purchased], heard);
    }

    [Theory]
    [InlineData(PurchaseFailureReason.UserCancelled, BillingResult.Failed)]
    [InlineData(PurchaseFailureReason.DuplicateTransaction, BillingResult.Purchased)]
    public void FailuresAreTold(PurchaseFailureReason reason, BillingResult result)
    {
        Buy();
        store.Listener.OnPurchaseFailed(store.WithId(Product), reason);
        Assert.Equal([result], heard);
    }

    /// <summary>A new service stands for the game after a restart: the store delivers before the save is open.</summary>
    [Fact]
    public void WhatComesLateIsGrantedByWhatWasBegun()
    {
        new BillingManager(billing).OnPurchase(Product, "Shop_1", null);
        var afterRestart = new BillingManager(new BillingProduction(store));
        // Initializing makes the new service the listener of the same store, so the delivery below
        // no longer reaches the old one.
        afterRestart.Initialize();
        Assert.Equal(PurchaseProcessingResult.Pending, store.Deliver(Product));
        Assert.Empty(store.Confirmed);

        var granted = new List<string>();
        afterRestart.GrantLatePurchases(granted.Add);
        // The second call finds nothing left to grant, and the store gets just one confirmation.
        afterRestart.GrantLatePurchases(granted.Add);
        Assert.Equal(["Shop_1"], granted);
        Assert.Equal([Product], store.Confirmed);
    }

    [Fact]
    public void ALatePurchaseIsNotTakenForTheRunningOne()
    {
        var (manager, granted) = (new BillingManager(billing), new List<string>());
        manager.GrantLatePurchases(shopKey => granted.Add("late " + shopKey));
        void Buy(string product, string shopKey) => manager.OnPurchase(product, shopKey, (result, _) => granted.Add($"{result} {shopKey}"));

        Buy(Product, "Shop_1");
        // The payment takes its time, so the store refuses the same product, and sells another one.
        Buy(Product, "Shop_2");
        // Refuses Shop_2 only; what was begun for Shop_1 has to stay remembered.
        store.Listener.OnPurchaseFailed(store.WithId(Product), PurchaseFailureReason.ExistingPurchasePending);
        Buy(Other, "Shop_3");
        // The running purchase is for the other product, so this one is late and belongs to
        // Shop_1.
        store.Deliver(Product);
        store.Deliver(Other);
        Assert.Equal(["Failed Shop_2", "late Shop_1", "Purchased Shop_3"], granted);
    }

    /// <summary>Products are only prices, so the same one may stand for different goods.</summary>
    [Fact]
    public void NobodyGetsWhatAnotherPurchaseWasFor()
    {
        var (manager, granted) = (new BillingManager(billing), new List<string>());
        manager.GrantLatePurchases(granted.Add);
        BegunPurchases.Add(Other, "Shop_Other");
        BegunPurchases.Add(Product, "Shop_Early");
        manager.OnPurchase(Product, "Shop_Now", (result, _) => heard.Add(result));

        // Another product than the running one, so it is granted as late and the callback stays
        // silent.
        store.Deliver(Other);
        Assert.Empty(heard);
        // The running purchase comes first, although Shop_Early was begun before it with the same
        // product. The next delivery then goes to Shop_Early.
        store.Deliver(Product);
        Assert.Equal([BillingResult.Purchased], heard);
        store.Deliver(Product);
        Assert.Equal(["Shop_Other", "Shop_Early"], granted);
    }

    class Restoring : IAppleExtensions
    {
        public Action Deliver;

        /// <summary>
        /// Delivers before it reports the end, so that purchases arrive while the restoring is
        /// still under way.
        /// </summary>
        public void RestoreTransactions(Action<bool> onFinished)
        {
            Deliver();
            onFinished(true);
        }
    }

    [Fact]
    public void RestoringGrantsWhatWasNeverGranted()
    {
        var granted = new List<string>();
        BegunPurchases.Grant = granted.Add;
        BegunPurchases.Add(Product, "Shop_1");
        var apple = new Restoring();
        var other = new ScriptedStore { Apple = apple };
        // Set only now, because it needs the store, which in turn is created with these
        // extensions.
        apple.Deliver = () =>
        {
            other.Deliver(Product);
            other.Deliver("Iap_Con_Tier_3");
        };
        var restored = new List<string>();
        var restoring = new BillingProduction(other);
        restoring.Initialize();
        // The first product was begun and never granted, so it goes to Grant with its shop key.
        // The second is not remembered, so its product id goes to the callback for restored ones.
        restoring.OnRestore(restored.Add, Assert.True);

        Assert.Equal(("Shop_1", "Iap_Con_Tier_3"), (Assert.Single(granted), Assert.Single(restored)));
    }

    /// <summary>
    /// The price before the discount is 7.5 / (1 - 0.5) = 15. A currency that nobody knows must
    /// still show the number.
    /// </summary>
    [Theory]
    [InlineData("EUR", "15")]
    [InlineData("XXX", "15")]
    public void PricesBeforeADiscount(string currency, string price)
    {
        Assert.Contains(price, new ProductMetadata("", 7.5m, currency).GetLocalizePriceOnDiscount(0.5f));
        var sandbox = new BillingSandbox();
        Assert.Equal(("$1.99", "$3.98"), (sandbox.GetProductLocalizedPriceName(Product), sandbox.GetProductLocalizedPriceName(Product, 0.5f)));
    }

    /// <summary>
    /// Parts are compared as numbers, so 1.2.0 is below 1.10.0, though not as text. A missing part
    /// is lower than 0, which puts 1.2 below 1.2.0.
    /// </summary>
    [Theory]
    [InlineData("1.2.0", "1.10.0", true)]
    [InlineData("1.2", "1.2.0", true)]
    [InlineData("1.10.0", "1.2.0", false)]
    public void OldVersionsAreRejected(string version, string lowest, bool rejected) =>
        Assert.Equal(rejected, new RemoteVersion { android = lowest }.IsRejected(version));
}
