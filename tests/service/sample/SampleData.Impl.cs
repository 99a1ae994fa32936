// Written by ServiceSampleCodeTests.
using KOL.Base;

namespace Sample
{
    /// <summary>
    /// Keeps each member declared in SampleData in a private field and reports reads and writes to
    /// the base class. It is written by a test, so a change belongs in the abstract class; one made
    /// here is lost at the next writing.
    /// </summary>
    public class SampleData_Impl : SampleData
    {
        private string _name;
        [Field("name")]
        public override string Name
        {
            get
            {
                // The result and the value found are dropped: whatever the call reports, the
                // getter returns the field, read after it.
                TryGetMember(this, typeof(SampleData), "Name", out _);
                return _name;
            }
            set
            {
                _name = value;
                // Called once the field has the new value, so anything that reads the property
                // from within sees that value. It runs even when the value is the same as before.
                TrySetMember(this, typeof(SampleData), "Name", value);
            }
        }
        private Sword _weapon;
        [Field("weapon")]
        public override Sword Weapon
        {
            get
            {
                TryGetMember(this, typeof(SampleData), "Weapon", out _);
                return _weapon;
            }
            set
            {
                _weapon = value;
                TrySetMember(this, typeof(SampleData), "Weapon", value);
            }
        }
        /// <summary>
        /// Stage reports its own members, so data.Stage.Level++ runs this getter and then the
        /// getter and setter of Level, but not the setter here.
        /// </summary>
        private Stage _stage;
        [PlayData("stage")]
        public override Stage Stage
        {
            get
            {
                TryGetMember(this, typeof(SampleData), "Stage", out _);
                return _stage;
            }
            set
            {
                _stage = value;
                TrySetMember(this, typeof(SampleData), "Stage", value);
            }
        }
    }
}

namespace Sample
{
    public class Stage_Impl : Stage
    {
        private int _level;
        [Field("level")]
        public override int Level
        {
            get
            {
                TryGetMember(this, typeof(Stage), "Level", out _);
                return _level;
            }
            set
            {
                _level = value;
                TrySetMember(this, typeof(Stage), "Level", value);
            }
        }
        private Boss _boss;
        [PlayData("boss")]
        public override Boss Boss
        {
            get
            {
                TryGetMember(this, typeof(Stage), "Boss", out _);
                return _boss;
            }
            set
            {
                _boss = value;
                TrySetMember(this, typeof(Stage), "Boss", value);
            }
        }
    }
}

namespace Sample
{
    public class Boss_Impl : Boss
    {
        /// <summary>
        /// Null until a command assigns it. Adding to the dictionary runs only the getter, since
        /// the setter sees nothing but a new dictionary.
        /// </summary>
        private Dictionary<string, int> _kills;
        [Field("kills")]
        public override Dictionary<string, int> Kills
        {
            get
            {
                TryGetMember(this, typeof(Boss), "Kills", out _);
                return _kills;
            }
            set
            {
                _kills = value;
                TrySetMember(this, typeof(Boss), "Kills", value);
            }
        }
        /// <summary>
        /// DateTime.MinValue until something sets it.
        /// </summary>
        private DateTime _beaten;
        [Field("beaten")]
        public override DateTime Beaten
        {
            get
            {
                TryGetMember(this, typeof(Boss), "Beaten", out _);
                return _beaten;
            }
            set
            {
                _beaten = value;
                TrySetMember(this, typeof(Boss), "Beaten", value);
            }
        }
    }
}
