#pragma once

#include "engine/config/Config.hpp"
#include "features/collections/ChestCardsRoll.hpp"
#include "features/collections/ExchangeCardsService.hpp"
#include "rewards/PurseGame.hpp"

// The rules of the album with the game's own tables, without a screen. The album outlasts Restart.
class AlbumGame : public PurseGame {
protected:
    static void SetUpTestSuite() { engine::SetContentFolder(PROJECT_FOLDER "/content"); }
    AlbumGame() {
        using namespace Features::Collections;
        TablesFolder = PROJECT_FOLDER "/content/tables";
        Balance::BalanceTables::AddAll<CollectionsSetContainer, ExchangeCardsContainer>();
        for (const char* table : {CollectableRewardTables::Book, CollectableRewardTables::LaterBook})
            Balance::BalanceTables::Add<CollectableBookRewardsContainer>(table);
        for (const char* table : {CollectableRewardTables::Sets, CollectableRewardTables::LaterSets})
            Balance::BalanceTables::Add<CollectableCollectionRewardsContainer>(table);
    }
    ~AlbumGame() override {
        CloseAlbum();
        engine::ConfigFile::Clear();
    }

    void Start() {
        PurseGame::Start();
        OpenAlbum();
    }
    void Kill() {
        CloseAlbum();
        PurseGame::Kill();
    }
    void Restart() {
        Kill();
        Start();
    }
    template <class T>
    T& Of() {
        return Run->Get<T>();
    }
    Features::Collections::CollectableSaveData& Album() {
        return Of<Features::Collections::CollectableRuntimeDataService>().Album;
    }
    Features::Collections::CollectableCardModel& Card(int set, int card) {
        return Album().CardsModels.at(set).at(std::size_t(card));
    }
    void OwnAllCards() {
        for (auto* card : Of<Features::Collections::CollectableRuntimeDataService>().Cards())
            card->IsOpened = true;
    }

    engine::OpenScope Run;
    std::string AlbumId = "Album";

private:
    void OpenAlbum() {
        using namespace Features::Collections;
        Run = Project->OpenChild("Album");
        Run->Bind<CollectableNakamaSaveLoadService>();
        Run->Bind<CollectableRuntimeDataService>();
        Run->Bind<CollectableNetworkRewardSpawner>();
        Run->Bind<CollectableService>();
        Run->Bind<CardSelectorRuntimeDataService>();
        Run->Bind<ExchangeCardsService>("Album");
        Run->Bind<ChestCardsRoll, IChestCardsRoll>();
        auto& save = Run->Get<CollectableNakamaSaveLoadService>();
        _save = save.Register(Run->Get<CollectableRuntimeDataService>());
        Await(save.InitializeAndLoad());
        Run->Get<CollectableService>().Open(AlbumId);
        Run->Get<ExchangeCardsService>().HandOverChests();
    }
    void CloseAlbum() {
        _save = {};
        Run.Close();
    }
    engine::Subscription _save;
};
