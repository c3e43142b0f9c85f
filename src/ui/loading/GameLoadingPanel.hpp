#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Ui {

// What the player sees while the game starts.
class GameLoadingPanel final : public PanelBase {
public:
    FillBarHorizontal FillBar;
    engine::Ref<engine::Text> DescriptionText; // none for players
    engine::Ref<engine::SceneObject> LoadingTextRoot;
    engine::Ref<engine::Button> SupportButton;
    // Seen when the start has failed.
    engine::Ref<engine::SceneObject> FailureView;
    engine::Ref<engine::Button> RetryButton;

    void Initialize();
    // Shows the names of the steps in place of the plain caption.
    void InitializeText(engine::Text& text);

private:
    engine::Ref<engine::Image> _fillBarImage;
    engine::Ref<engine::SceneObject> _loadingTextImage;

    BOOST_DESCRIBE_CLASS(GameLoadingPanel, (),
                         (DescriptionText, LoadingTextRoot, SupportButton, FailureView, RetryButton), (),
                         (_fillBarImage, _loadingTextImage))
};

}
