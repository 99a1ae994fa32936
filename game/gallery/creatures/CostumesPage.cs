/*
 * Shows one skeleton five times, each playing a different clip and dressed at random. Every figure
 * carries its own Dresses, which dresses it at the start and again on Enter, so all five change
 * together but differently. Dress picks colours and cuts, and Wear turns them into slot and
 * drawing names for the Skeleton on the same object.
 */
namespace Gallery;

public class CostumesPage : GalleryPage
{
    public override string Hint => "One skeleton, dressed slot by slot.  Enter: other clothes.";

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        var clips = new[] { "Idle", "NoNetIdle", "Walk", "Win", "Lose" };
        for (var i = 0; i < clips.Length; i++)
        {
            var tamer = new SceneObject(clips[i]) { new Skeleton { Data = Assets.Load<SkeletonData>("skeletons/Tamer"), FirstClip = clips[i] }, new Dresses() };
            tamer.Transform.LocalPosition = new Vector3(-4.7f + i * 2.4f, -1.8f, 0);
            tamer.Transform.LocalScale = new Vector3(1.8f, 1.8f, 1);
            stage.Add(tamer);
        }
    }

    class Dresses : Component
    {
        /// <summary>
        /// These words end up behind the @ in a drawing's name, so they must match the names the
        /// skeleton's data uses. The same holds for the two lists below.
        /// </summary>
        static readonly string[] skins = ["fair", "skin", "tan", "brown", "umber"];
        static readonly string[] hairs = ["black", "chestnut", "blond", "copper", "silver", "rose", "mint", "violet"];
        static readonly string[] cloths = ["red", "orange", "yellow", "green", "teal", "blue", "navy", "white"];

        protected override void WhenStarted() => Dress();

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter)) Dress();
        }

        void Dress()
        {
            var (skin, hair, top) = (Pick(skins), Pick(hairs), Pick(cloths));
            // One pick serves both front and back, otherwise a bun in front could meet curls
            // behind.
            var style = Pick(["", "_Bob", "_Tail", "_Short", "_Curls", "_Bun"]);
            Wear(skin, "Head", "HandNear", "HandFar");
            Wear(hair, "HairFront" + style, "HairBack" + style);
            // The sleeves take the torso's colour whatever its cut.
            Wear(top, "Torso" + Pick(["", "_Hoodie", "_Dress", "_Apron", "_Robe"]), "SleeveNear", "SleeveFar");
            // Trim and ornament share a second cloth colour. All the ornaments begin with Deco, so
            // whichever is picked goes to that one slot.
            Wear(Pick(cloths), "Trim" + Pick(["", "_Collar", "_Shawl"]), Pick(["Deco_Cap", "Deco_Band", "Deco_Goggles", "Deco_Glasses", "Deco_Baker", "Deco_Straw", "Deco_Star"]));
        }

        /// <summary>Drawings begin with the name of their slot.</summary>
        void Wear(string color, params ReadOnlySpan<string> drawings)
        {
            // HairFront_Bob in copper goes to slot HairFront as HairFront_Bob@copper. A name
            // without an underscore, such as Head, is its own slot.
            foreach (var drawing in drawings) Get<Skeleton>().Attach(drawing.Split('_')[0], $"{drawing}@{color}");
        }

        static string Pick(string[] from) => from[RandomSource.Looks.Range(0, from.Length)];
    }
}
