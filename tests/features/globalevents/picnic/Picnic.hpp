#pragma once

#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "foundation/names/OwnNames.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "ui/MenuPanelButtonType.hpp"
#include "ui/panels/PanelPresenter.hpp"

// An example event that brings one thing of each kind. Nothing outside this folder knows it.
namespace Picnic {

using namespace Features;

// Its own names, which AddPicnic makes known.
inline constexpr auto PicnicMenuButton = Foundation::OwnName<Ui::MenuPanelButtonType>("Picnic");
inline constexpr auto PicnicSounds = Foundation::OwnName<Presentation::SoundsGroupName>("Picnic");
inline constexpr auto PicnicOpened = Foundation::OwnName<Presentation::AudioClipName>("PicnicOpened");

struct PicnicDefinitionContainer final : GlobalEvents::DefinitionContainer<GlobalEvents::DefinitionData> {
    static constexpr const char* TableName = "Picnic.Definition";
    using DefinitionContainer::DefinitionContainer;
};

struct PicnicSaveData {
    GlobalEvents::GameContentEntityNotifyData Notify;
    int Sandwiches = 0;
};
BOOST_DESCRIBE_STRUCT(PicnicSaveData, (), (Notify, Sandwiches))

class PicnicSaveLoadService final : public SaveSystem::SaveLoadServiceBase<PicnicSaveData> {
public:
    PicnicSaveLoadService() : SaveLoadServiceBase("Event", "Picnic") {}
};

// Eats one sandwich for each payment of this class.
struct SandwichReward final : Rewards::CountedReward<SandwichReward> {
    using CountedReward::CountedReward;
};
BOOST_DESCRIBE_STRUCT(SandwichReward, (), (Count))

class PicnicService final : public engine::Object,
                            public GlobalEvents::IGameContentEntityNotifyDataProvider,
                            public Rewards::IRewardsPlayer,
                            public SaveSystem::ISaveReader<PicnicSaveData>,
                            public SaveSystem::ISaveWriter<PicnicSaveData> {
public:
    PicnicService() { ++Alive; }
    ~PicnicService() override { --Alive; }

    engine::Task<> ConfirmOpenWindow() override;
    GlobalEvents::GameContentEntityNotifyData GetNotify() const override { return _data.Notify; }
    engine::Task<> ProcessReward(Rewards::SharedReward reward, bool, Foundation::MetaData) override;
    void ReadSave(const PicnicSaveData* data) override { _data = data ? *data : PicnicSaveData(); }
    void WriteSave(PicnicSaveData& data) override { data = _data; }
    int Sandwiches() const { return _data.Sandwiches; }

    static inline int Alive = 0;

private:
    PicnicSaveData _data;
    engine::Inject<PicnicSaveLoadService> _save;
};

class PicnicPanel final : public Ui::PanelBase {};

class PicnicPanelPresenter final : public Ui::PanelPresenter<PicnicPanel> {
public:
    engine::Task<> Initialize() override;

private:
    engine::Inject<PicnicService> _picnic; // only the run has it
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

class PicnicWarmupEntity final : public GlobalEvents::WarmupEntityOf<PicnicDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

class PicnicState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken) override { return {}; }

private:
    engine::Inject<PicnicService> _picnic;
};

class PicnicGameContentEntity final : public GlobalEvents::GameContentEntityOf<PicnicWarmupEntity> {
public:
    using GameContentEntityOf::GameContentEntityOf;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;

    engine::Inject<Rewards::IGlobalRewardsService> _rewards;
};

void AddPicnic();

}
