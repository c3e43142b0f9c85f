#include "features/shop/purchases/InAppResultPanelPresenter.hpp"

namespace Features::Shop {

using namespace Presentation;

engine::Task<> InAppResultPanelPresenter::Initialize() {
    if (!_inAppDone) {
        Panel()->SetFailed();
        return {};
    }
    Panel()->SetDone();
    _goods->ShowIn(*Panel()->Goods);
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayShopPurchaseNotify,
                              SoundType::Sound);
    return {};
}

}
