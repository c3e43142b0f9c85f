#pragma once

#include "engine/base/Ref.hpp"
#include "features/blackjack/ButtonLocation.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Foundation {
class Actor;
}

namespace engine {
class Button;
class CanvasGroup;
class Image;
class SceneObject;
}

namespace Features::BlackJack {

// The places of the blackjack screen where other features put their buttons:
//     _panelService->GetOpenedPanel<IBlackJackGamePanel>()
class IBlackJackGamePanel {
public:
    virtual ~IBlackJackGamePanel() = default;
    // Of the running event mode; none without one.
    virtual engine::Ref<Foundation::Actor>& GameModeButton() = 0;
    virtual engine::SceneObject& DynamicButtonsRootLeft() const = 0;
    virtual engine::SceneObject& DynamicButtonsRootRight() const = 0;
    virtual engine::SceneObject& FoldButtonRoot() const = 0;
    virtual engine::SceneObject& EventBarRoot() const = 0;
    virtual engine::SceneObject& ScoreBarRoot() const = 0;
    virtual engine::SceneObject& EnergyBarRoot() const = 0;
    virtual engine::SceneObject& CollectableButtonRoot() const = 0;
    virtual engine::SceneObject& ShopButtonRoot() const = 0;
    virtual engine::SceneObject& NextStealRoot() const = 0;
    // Opens the rules.
    virtual engine::Button& RulesButton() const = 0;
    // All buttons of the screen, to hide them behind a large animation.
    virtual engine::CanvasGroup& HideButtonsCanvasGroup() const = 0;
    // Lies over the whole table and is transparent otherwise.
    virtual engine::Image& DarkScreen() const = 0;
    // Puts a button into its place among the others of its column.
    // In the column of this place, if it is one.
    virtual void SortButton(ButtonLocation location, GlobalEvents::ContentType contentType,
                            engine::SceneObject& button) = 0;
};

}
