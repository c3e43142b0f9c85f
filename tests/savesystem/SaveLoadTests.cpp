/*
 * Tests how the features' fields are gathered into one player object, saved to the server and
 * handed back. Attacks is a feature with a single number, registered with the service as reader
 * and writer; saving collects that number and loading returns it, or null when there is no save.
 * The tests cover overlapping saves, refused calls, new and known players, and an owner that goes
 * away. StoredAttacks looks at the server's own copy, past the service.
 */
#include "backend/OnlineGame.hpp"

#include "savesystem/PlayerSaveLoadService.hpp"

using namespace engine;
using namespace SaveSystem;
using testing::ElementsAre;

namespace {

// A feature that keeps one number in the player's object.
class Attacks final : public Object,
                      public ISaveReader<PlayerGlobalSaveData>,
                      public ISaveWriter<PlayerGlobalSaveData> {
public:
    int Count = 0;
    bool HasSave = false;
    void ReadSave(const PlayerGlobalSaveData* data) override {
        HasSave = data != nullptr;
        // Null means there is no save, so the number falls back to 0 instead of keeping its old
        // value.
        Count = data ? data->CountAttacks : 0;
    }
    void WriteSave(PlayerGlobalSaveData& saveData) override { saveData.CountAttacks = Count; }
};

class Saves : public OnlineGame {
protected:
    Saves() {
        Project->Bind<PlayerSaveLoadService, IPlayerSaveLoadService>();
        _registration = Service().Register(Feature);
    }
    void SetUp() override { LogIn(); }
    IPlayerSaveLoadService& Service() { return Project->Get<IPlayerSaveLoadService>(); }
    int StoredAttacks() {
        const auto text = Server.StoredObject("PlayerSaveData", "Player");
        // -1 tells a missing object from one that holds 0.
        return text ? FromJsonText<PlayerGlobalSaveData>(*text).CountAttacks : -1;
    }
    Attacks Feature;

private:
    // Declared after Feature and so destroyed before it: the service must not be left with an
    // owner that is gone.
    Subscription _registration;
};

TEST_F(Saves, BringTheFeaturesFieldsBack) {
    Await(Service().InitializeAndLoad());
    EXPECT_TRUE(Feature.HasSave); // a new player gets the defaults
    Feature.Count = 4;
    const auto first = Service().Save();
    Feature.Count = 5;
    const auto second = Service().Save();
    Await(first);
    Await(second);
    EXPECT_EQ(StoredAttacks(), 5);
    Feature.Count = 0;
    Await(Service().InitializeAndLoad());
    EXPECT_EQ(Feature.Count, 5);
    Await(Service().Clear());
    Service().Load();
    EXPECT_FALSE(Feature.HasSave);
    EXPECT_EQ(StoredAttacks(), -1);
}

TEST_F(Saves, SendWhatTheServerDoesNotHaveYet) {
    const auto save = [&](int count) {
        Feature.Count = count;
        return Service().Save();
    };
    Await(Service().InitializeAndLoad());
    Await(save(4));
    // When 4 is saved again the server may still hold 4, but the 5 on its way would replace it;
    // skipping that save would leave 5.
    const auto underway = save(5);
    Await(save(4)); // the server is about to take the 5
    Await(underway);
    EXPECT_EQ(StoredAttacks(), 4);
    // With 5 underway, 6 only waits and gives way to 4.
    save(5);
    save(6); // in whose place comes the next one
    Await(save(4));
    Line.TakeCalls();
    Await(save(4));
    EXPECT_THAT(Line.TakeCalls(), testing::IsEmpty());
    Await(save(6));
    EXPECT_EQ(StoredAttacks(), 6);
    Await(save(4));
    Await(Service().InitializeAndLoad());
    Line.TakeCalls();
    Await(save(4));
    EXPECT_THAT(Line.TakeCalls(), testing::IsEmpty());
}

TEST_F(Saves, AreNotWipedByAFailedAnswer) {
    Server.StoreObject("PlayerSaveData", "Player", R"({"CountAttacks": 9, "Unknown": [1]})");
    // Two refused reads are tried again; the third brings the 9.
    Line.Refuse("storage_single_read", 2);
    Await(Service().InitializeAndLoad());
    EXPECT_EQ(Feature.Count, 9);
}

TEST_F(Saves, NeverTakeAFailureForANewPlayer) {
    Server.StoreObject("PlayerSaveData", "Player", R"({"CountAttacks": 9})");
    Line.Refuse("storage_single_read", 1000);
    EXPECT_THROW(Await(Service().InitializeAndLoad()), BackEnd::StorageReadError);
    // After the failed load Feature still has 0, and writing that would destroy the stored 9.
    Await(Service().Save());
    EXPECT_EQ(StoredAttacks(), 9);
    Line.Refuse("storage_single_read", 0);
    Await(Service().InitializeAndLoad());
    EXPECT_EQ(Feature.Count, 9);
}

TEST_F(Saves, MissAKnownPlayersObjectInsteadOfStartingAnew) {
    // A balance shows that the player is not new, so the missing object is an error and not a
    // fresh start.
    Server.SetBalance("money", 0);
    LogIn();
    EXPECT_THROW(Await(Service().InitializeAndLoad()), BackEnd::StorageReadError);
}

TEST_F(Saves, WriteNothingBeforeTheyWereRead) {
    Server.StoreObject("PlayerSaveData", "Player", R"({"CountAttacks": 9})");
    // Keeps the load underway while Save is called.
    Line.DelaySeconds = 1;
    const auto loading = Service().InitializeAndLoad();
    Await(Service().Save());
    Await(loading);
    EXPECT_EQ(StoredAttacks(), 9);
}

TEST_F(Saves, EndOnlyWhenTheServerHasThem) {
    Await(Service().InitializeAndLoad());
    for (const int status : {200, 400}) {
        Line.Refuse("storage_single_write", 8, status);
        ++Feature.Count;
        const auto saving = Service().Save();
        // In the first round the save takes 1 and Count moves on to 2, so finding 2 on the server
        // would mean that the number was collected too late.
        const int saved = Feature.Count++; // which belongs to a later save
        Await(saving);
        EXPECT_EQ(StoredAttacks(), saved);
    }
}

TEST_F(Saves, ForgetAnOwnerThatHasGone) {
    Await(Service().InitializeAndLoad());
    {
        const auto event = std::make_unique<Attacks>();
        const auto registration = Service().Register(*event);
        event->Count = 7;
        Await(Service().Save());
        EXPECT_EQ(StoredAttacks(), 7);
    }
    Service().Load();
    Feature.Count = 3;
    Await(Service().Save());
    EXPECT_EQ(StoredAttacks(), 3);
}

TEST(PlayerGlobalSaveData, HasOneFixedForm) {
    // Names, order and defaults are compared as text, so a change to any of them shows here.
    EXPECT_EQ(ToJsonText(PlayerGlobalSaveData{}), R"({
  "BiomeData": null,
  "EnergyTimerStartTime": "0001-01-01T00:00:00",
  "CountCompletedGatesRobbery": 0,
  "CountAttacks": 0,
  "TutorialStages": null,
  "SoundsSaveData": null,
  "BalanceVersion": -1,
  "LuckyInBag": 0
})");
}

}
