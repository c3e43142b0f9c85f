#include "picnic/Picnic.hpp"

#include "balance/BalanceTables.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "rewards/model/RewardClasses.hpp"
#include "ui/IMenuPanelService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Picnic {

using namespace engine;
using Boot::IGameModesService;

Task<> PicnicService::ConfirmOpenWindow() {
    _data.Notify.FirstTimeOpenedWindow = true;
    return _save->Save();
}

Task<> PicnicService::ProcessReward(Rewards::SharedReward reward, bool, Foundation::MetaData) {
    _data.Sandwiches += int(reward->Value());
    return _save->Save();
}

Task<> PicnicPanelPresenter::Initialize() {
    _picnic->GetNotify();
    _soundsService->PlayAudio(PicnicSounds, PicnicOpened, Presentation::SoundType::Sound);
    return {};
}

Task<bool> PicnicWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(Ui::NameOfPanel<PicnicPanel>, "templates/picnic/PicnicPanel");
    _run->AddSounds(PicnicSounds);
    co_return true;
}

void PicnicGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<PicnicService, GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<PicnicSaveLoadService>();
}

Task<> PicnicGameContentEntity::ProcessInitializationLogic() {
    co_await AddSave<PicnicSaveLoadService, PicnicService>();
    AddButton(Ui::NameOfPanel<PicnicPanel>, TemplateHandle("picnic/PicnicButton"));
    Keep(_rewards->AddRewardsPlayer(typeid(SandwichReward), Container().Get<PicnicService>()));
    Keep(Container().Get<Ui::IMenuPanelService>().Add(
        PicnicMenuButton, TemplateHandle("picnic/PicnicMenuButton"), Container()));
    BringTo(Boot::GlobalState::LoadBlackJackState, [this](Boot::GameModeStateMachine& table) {
        return table.AddState(Container().Create<PicnicState>());
    });
}

void AddPicnic() {
    using Foundation::AddOwnName;
    AddOwnName<Ui::MenuPanelButtonType>("Picnic");
    AddOwnName<Presentation::SoundsGroupName>("Picnic");
    AddOwnName<Presentation::AudioClipName>("PicnicOpened");
    Balance::BalanceTables::Add<PicnicDefinitionContainer>();
    GlobalEvents::GameContentKinds::Add<PicnicGameContentEntity>(
        AddOwnName<GlobalEvents::ContentType>("Picnic"));
    Rewards::RewardClasses::Add<SandwichReward>("icons/gift");
    Ui::PanelPresenterTypes::Add<PicnicPanelPresenter>();
}

}
