#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "features/blackjack/panel/EventButtonView.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::AutoBattle {

// The way to the opening of the battle, on its button, from the first folded hand until the battle is open.
class OpenFoldEventButtonProgress final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Task<> ShowProgress(float seconds);

    engine::Ref<engine::SceneObject> _root;
    engine::Ref<BlackJack::EventButtonView> _view; // which has the bar
    engine::Subscription _progress;
    engine::Inject<IFoldEventProgressService> _foldEventProgressService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    BOOST_DESCRIBE_CLASS(OpenFoldEventButtonProgress, (), (), (), (_root, _view))
};

}
