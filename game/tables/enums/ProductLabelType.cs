/// <summary>What a product of the shop is praised with.</summary>
public enum ProductLabelType
{
    None = 0,
    Free = 1,
    Sale = 2,
    Hot = 3,
    BestOffer = 4,
    New = 5,
    Limited = 6,
    SecretOffer = 7,
}
